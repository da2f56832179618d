namespace Game;

/// <summary>The character cannot use skills.</summary>
public partial class QXCharActionCCSilent : QXComponent
{
    public void Silent(bool isOn) => Unbuilt.Tell();
}
