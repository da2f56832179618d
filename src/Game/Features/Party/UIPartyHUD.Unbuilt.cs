namespace Game;

/// <summary>The health of each companion.</summary>
public partial class UIPartyHUD : UIHUD
{
    /// <summary>Adds a gauge for everybody who has none.</summary>
    public void UpdatePartyHpGauge() => Unbuilt.Tell();

    public void RemovePlayer(int network_scene_id) => Unbuilt.Tell();

    public int GetPartyGaugeCount() => Unbuilt.Answer(0);
}
