/// <summary>Service that exists for one battle.</summary>
public abstract class GameSceneManager : InitialisedService;
