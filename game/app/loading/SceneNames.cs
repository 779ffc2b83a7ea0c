/// <summary>
/// Names the scenes for ISceneLoader, which throws when no scene has the requested name, so
/// spelling matters.
/// </summary>
public static class SceneNames
{
    public const string
        Start = "InitScene",
        Menu = "MainScene",
        Battle = "GameScene",
        FirstTutorialBattle = "TutorialFirstScene",
        SecondTutorialBattle = "TutorialLevel",
        Worlds = "ConquerMapScene-Worlds",
        Moon = "ConquerMapScene-Map-Moon",
        Empty = "EmptyScene";
}
