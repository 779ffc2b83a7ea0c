/// <summary>Creates the player's base from the save, for scenes without an <see cref="EnemySpawner"/>.</summary>
public sealed class SavedBase : Component
{
    private readonly ItemTemplateLoader _templates = new();

    protected override void OnFirstFrame()
    {
        UntilRemoved(_templates.Release);
        Place().Forget(this);
    }

    private async Task Place() =>
        (await PlayerBase.Create(BaseGroups.Battle, BaseGroups.OffsetFromCorner, _templates)).CloseEmptySlots();
}
