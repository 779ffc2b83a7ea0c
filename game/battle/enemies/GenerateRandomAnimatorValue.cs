/// <summary>Draws a number for the movements of a model each time that a state begins.</summary>
public sealed class GenerateRandomAnimatorValue : StateBehaviour
{
    private const string Parameter = "RandomValue";

    public float Min { get; init; } = 1;
    public float Max { get; init; } = 12;
    public float FirstValue { get; init; } = -1;

    /// <summary>The first time it is not drawn.</summary>
    public bool UseFirstValue { get; set; }

    public override void OnEntered(Animator animator)
    {
        animator.SetFloat(Parameter, UseFirstValue ? FirstValue : Game.Current.Random.Range(Min, Max + 1));
        UseFirstValue = false;
    }
}
