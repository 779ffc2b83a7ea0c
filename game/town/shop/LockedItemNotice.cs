/// <summary>Tells the player why an item is locked, with an arrow to whatever unlocks it.</summary>
public static class LockedItemNotice
{
    /// <param name="panel">Panel in which the player clicks on the item.</param>
    /// <param name="target">Object that the arrow points at.</param>
    public static void PointWhenLocked(this ShopItemInfoUI panel, SceneObject target) => panel.LockedItemClicked = (_, text, color) =>
    {
        NotificationPanel notices = NotificationPanel.Instance!;
        if (notices.ShowNotification(text, color, notices.notificationTextPrefabWithBg) is not null)
            notices.GetOrCreateArrow(target.Transform);
    };
}
