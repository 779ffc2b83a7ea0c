/// <summary>Options of an item's info panel.</summary>
/// <param name="Title">Title of the item list.</param>
/// <param name="CanDeequip">True: the panel has a button to unequip the item.</param>
public sealed record InfoPanelSettings(string Title, bool CanDeequip);
