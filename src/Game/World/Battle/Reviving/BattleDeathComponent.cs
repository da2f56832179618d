namespace Game;

/// <summary>Death where one may get up again: asks the server for it.</summary>
public partial class BattleDeathComponent : DeathProcess
{
    /// <summary>False when it was refused. The rise itself comes as a push.</summary>
    public Task<bool> SendRevive(bool isCash)
    {
        if (Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>() is not { } network || Owner.Live() is not { } owner) return Task.FromResult(false);
        return isCash ? network.OnCharacterCashRevive() : network.SendCharacterRevive(owner);
    }
}
