namespace Game;

/// <summary>Death in an honor battle, also beyond the arena's edge.</summary>
public partial class QXCharActionPVPHonorDeath : BattleDeathComponent
{
    public void SetRingOut() => Unbuilt.Tell();

    public void SetReviveWidget() => Unbuilt.Tell();
}
