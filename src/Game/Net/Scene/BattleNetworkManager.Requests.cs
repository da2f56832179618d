namespace Game;

public partial class BattleNetworkManager
{
    private const int ConnectionLost = 1001;

    /// <summary>Asks to get up; the rise itself comes as a push. False when it was refused, so that the player may ask again.</summary>
    public async Task<bool> SendCharacterRevive(Commander commander) =>
        LoadedChannel is not null && await Requests.Ask(channel => channel.CharacterRevive(commander.NetworkSceneId));

    /// <inheritdoc cref="SendCharacterRevive"/>
    public Task<bool> OnCharacterRevive(Commander commander) => SendCharacterRevive(commander);

    /// <summary>Pays for getting up on the spot. Whoever helps meanwhile is kept when it is refused.</summary>
    public async Task<bool> OnCharacterCashRevive()
    {
        if (MultiGameProxy is null)
        {
            Main.Instance.Live()?.ExceptionTransitionScene(ConnectionLost, true);
            return false;
        }
        var battle = OwnPlayer.Current?.Battle;
        var helper = battle?.HelperCommand;
        battle?.HelperCommand = null;
        if (await Requests.Ask(static channel => channel.ReviveUseBonusCash()))
        {
            battle?.ResetCoolTime();
            return true;
        }
        if (battle is not null && battle.HelperCommand == null) battle.HelperCommand = helper;
        return false;
    }

    /// <summary>Asks whether a character may dodge. It hears an answer in any case, or it would wait for ever.</summary>
    public void SendCharacterEvade(Commander commander)
    {
        if (MultiGameProxy is not null) AskToDodge(commander).LeaveRunning();
    }

    private async Task AskToDodge(Commander commander)
    {
        var isAllowed = false;
        try
        {
            isAllowed = (await MultiGameProxy!.CharacterEvade(commander.NetworkSceneId)).ret__ == eSERVER_ERROR.SUCCESS;
        }
        catch (Exception error)
        {
            NetworkException.PacketExceptionCheck(error);
        }
        commander.Live()?.Movement.ResponseDodge(isAllowed);
    }
}
