using System.Globalization;
using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Changes gold or crystals by a typed amount.</summary>
internal abstract class MoneyCommand(string name, string hint) : InputDebugCommand(name)
{
    public override string Hint => hint;

    protected static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Text that is not a number has no effect.</summary>
    protected sealed override void Execute(string? value)
    {
        if (decimal.TryParse(value, NumberStyles.Number, CultureInfo.CurrentCulture, out decimal amount))
            Save(amount);
        RefreshCounters();
    }

    public static void RefreshCounters()
    {
        if (PlayerResources.Instance.Exists())
            PlayerResources.Instance.UpdateResources();
    }

    protected abstract void Save(decimal amount);
}

internal sealed class ClearMoneyCommand() : DebugCombandBase("Clear Money")
{
    public override void Execute()
    {
        ProgressManager.Instance.SaveResources(0, 0);
        MoneyCommand.RefreshCounters();
    }
}

internal sealed class AddMoneyCommand : MoneyCommand
{
    public AddMoneyCommand() : base("Add Money", "Enter\nmoney amount")
    {
        ClearValueAfterExecution = false;
        Value = "100000";
    }

    protected override void Save(decimal amount) => Progress.SaveResources(Progress.GetPlayerCoins() + amount, Progress.GetPlayerCrystals() + amount);
}

internal sealed class SetCoinsCommand() : MoneyCommand("Set coins", "Enter\ncoins amount")
{
    protected override void Save(decimal amount) => Progress.SaveResources(amount, Progress.GetPlayerCrystals());
}

internal sealed class SetCrystalsCommand() : MoneyCommand("Set crystals", "Enter\ncrystals amount")
{
    protected override void Save(decimal amount) => Progress.SaveResources(Progress.GetPlayerCoins(), amount);
}
