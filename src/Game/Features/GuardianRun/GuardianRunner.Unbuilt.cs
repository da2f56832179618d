namespace Game;

/// <summary>A guardian in a race.</summary>
public partial class GuardianRunner : Commander
{
    public Color GetLaneNumberColor() => Unbuilt.Answer(Color.White);
}
