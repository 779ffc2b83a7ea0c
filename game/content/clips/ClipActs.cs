/// <summary>Chooses what happens on the stage of a clip.</summary>
public static class ClipActs
{
    public static IEnumerator<Wait> Play(ClipStage stage, ShopItem item) => item switch
    {
        ShopWeapon turret => TurretAct.Play(stage, turret),
        ShopTroops squad => SquadAct.Play(stage, squad),
        ShopBuilding building => BuildingAct.Play(stage, building),
        ShopSkill { CastType: SkillCastType.PositionInSquare } skill => LandingAct.Play(stage, skill),
        ShopSkill { CastType: SkillCastType.Line or SkillCastType.Position } skill => StrikeAct.Play(stage, skill),
        _ => BaseAct.Play(stage, item),
    };
}
