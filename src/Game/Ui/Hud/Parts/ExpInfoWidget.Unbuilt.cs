namespace Game;

/// <summary>The experience at the lower edge, with the time.</summary>
public partial class ExpInfoWidget : UIHUD
{
    public void OnChangeExp() => Unbuilt.Tell();
}
