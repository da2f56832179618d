namespace Game;

/// <summary>The character reels from a hit.</summary>
public partial class DamageProcess : QXComponent
{
    public void BeginProcess() => Unbuilt.Tell();

    public void EndProcess() => Unbuilt.Tell();
}
