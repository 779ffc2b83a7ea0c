/// <summary>Places the player's base as the save has it, in a scene without a spawner that does it.</summary>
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
