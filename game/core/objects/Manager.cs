/// <summary>Service that exists as long as the program and needs an object in the scene.</summary>
public abstract class Manager : InitialisedService;
