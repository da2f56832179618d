using DB;
using TBL.DungeonTable;
using TBL.WorldMap;

namespace Game;

public sealed partial class QXLoginManager
{
    /// <summary>The selected character enters the world once, however many screens ask for it.</summary>
    private bool _hasEnteredWorld;

    /// <summary>Reports the first step of a new character. False when that fails: the character enters the world without its introduction.</summary>
    public async Task<bool> SendNextTutorialStep(int currentStep)
    {
        if (await Requests.AskLobby(lobby => lobby.NextTutorialStep(currentStep))) return true;
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not null) ReceivedLoginCharacter(true);
        return false;
    }

    /// <summary>Goes where the selected character was last; without success back to the sign-in.</summary>
    public void ReceivedLoginCharacter(bool result)
    {
        if (!result)
        {
            Main.Instance.ExceptionTransitionScene(ConnectionLost, true);
        }
        else if (!_hasEnteredWorld)
        {
            _hasEnteredWorld = true;
            PrepareWorld();
            EnterWorld().LeaveRunning();
        }
    }

    private static void PrepareWorld()
    {
        Global.AutoMoveManager.StopAutoMove();
        // Things for a quest that somebody was using when he left would call the character back to them, whoever it is now.
        Global.AutoInteractManager.LeaveFor(-1);
        var ingame = Global.GameManager.IngameSetting;
        ingame.UpdateGlobalBuffList();
        ingame.UpdateGameModeActivate(null);
        ingame.UpdateEventCostDiscountList();
        var chat = Global.ChatManager;
        chat.LoadChatContainer();
        chat.SetVIPInfo();
        chat.GetPublicChannelList(null);
        chat.JoinPublicChannel(0);
        chat.UpdatePublicChannelPingTime();
        chat.GetInviteChannelList(null);
        chat.JoinInviteChannel(0);
        chat.UpdateInviteChannelPingTime();
        chat.InitDice();
    }

    private async Task EnterWorld()
    {
        try
        {
            var place = RecordHost.Player.recent_play_zone;
            if (await EnterBattle(place.zone_type, place.zone_id)) return;
            var world = eWorldType.NONE;
            if (place.zone_type is eWorldType.Town or eWorldType.HuntingField) world = Zone.Find(place.zone_id)?.WorldType ?? eWorldType.NONE;
            if (world == eWorldType.NONE)
            {
                world = eWorldType.Town;
                var town = Zone.Map_.GetValueOrDefault(place.zone_id) ?? Array.Find(Zone.Array_, static zone => zone.WorldType == eWorldType.Town);
                if (town is null)
                {
                    Log.Error("There is no town to enter.");
                    ReceivedLoginCharacter(false);
                    return;
                }
                place.zone_id = town.ZoneID;
            }
            Main.Instance.RequestJoinWorld(world, place.zone_id, -1, -1);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "Entering the world");
            // The screen that asked takes no input any more.
            ReceivedLoginCharacter(false);
        }
    }

    /// <summary>Goes back to the guild's ground or into the dungeon; false when the character was in neither, or may not return.</summary>
    private static async Task<bool> EnterBattle(eWorldType type, int id)
    {
        switch (type)
        {
            case eWorldType.Guild when GuildManager.HasGuild():
                if (await Main.Instance.RequestMatchAsync(eWorldType.Guild, true, id, 0, false, 0) is null) return false;
                Main.Instance.ShowLoadingWidget(type);
                break;
            case eWorldType.Dungeon when DungeonInfo.Find(id) is not null:
                await Main.Instance.RequestMatchAsync(eWorldType.Dungeon, false, id, 0, false, -1);
                break;
            default: return false;
        }
        Main.Instance.OnTransitionIngameBattleScene(type, id, 0, 0);
        return true;
    }
}
