/*
 * Takes the calls that UIPlayerHUD makes on its gauge: OnUpdate does nothing, and the others only
 * call Unbuilt.Tell.
 */
namespace Game;

/// <summary>The own character's health, level and rank.</summary>
public partial class PlayerHpGaugeWidget : HpGaugeWidget
{
    public void OnUpdate(float deltaTime) { }

    public void OnChangeHP(bool force) => Unbuilt.Tell();

    public void OnChanageLevel(int level) => Unbuilt.Tell();

    public void SetVIPInfo() => Unbuilt.Tell();

    public void SetVIPNoti() => Unbuilt.Tell();
}
