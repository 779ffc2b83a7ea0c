/// <summary>A service of one battle.</summary>
public abstract class GameSceneManager : InitialisedService;
