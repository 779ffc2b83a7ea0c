namespace Orvane.Duskmere.Skills.Base;

/// <summary>Parameter that a skill reads from its item.</summary>
/// <param name="Name">Name in the item's upgrades.</param>
/// <param name="Default">Value and kind for new items of the catalogue.</param>
/// <param name="Set">Stores the item's value in the skill.</param>
public readonly record struct SkillParameter(string Name, DefaultItemUpgradeValue Default, Action<float> Set);
