using MultiGame;
using TBL.PropTable;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>Makes everything that the channel has and this scene has not.</summary>
    public void CreateCharacters()
    {
        _playerTeamType = eTeamType.NONE;
        foreach (var announced in (NetObject[])[.. Network?.NetworkObjects ?? []])
            if (announced != MyPlayerPeer && !Global.ObjectManager.HasByNID(announced.networkSceneID)) Create(announced);
    }

    /// <summary>Something has joined the channel. A character that is here already stays the only one; other things come as often as they are told.</summary>
    public virtual void OnNetJoinPlayer(NetObject peer)
    {
        try
        {
            if (Commanders.Exists(commander => commander.NetworkSceneId == peer.networkSceneID)) return;
            if (Create(peer) is { IsBoss: true } boss) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.AppearBoss, boss);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    /// <summary>Something has left the channel. Unless it goes at once, those who hear of it take care of its farewell.</summary>
    public virtual void OnNetRemove(int sceneId, bool isImmediate)
    {
        try
        {
            if (Global.ObjectManager.FindByNID<QXObject>(sceneId) is not { } leaving)
            {
                Log.Info($"OnNetRemove: there is no object {sceneId}.");
                return;
            }
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.Remove, sceneId, isImmediate);
            if (isImmediate) Global.ObjectManager.Destroy(leaving, true);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    /// <summary>Makes a character that the channel announced; none when that fails.</summary>
    public virtual Commander? CreateCharacterSync(NetCharacter peer)
    {
        if (Global.SceneManager.CreateCharacterSync(peer) is not { } character)
        {
            Log.Error($"The character {peer.networkSceneID} cannot be made.");
            return null;
        }
        if (peer is NetPlayer { type: eObjectType.PLAYER } player) CreatePlayerCharacter(0, player, character);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.CharacterCreated, character, peer);
        return character;
    }

    /// <summary>Makes a thing that is no character; none when it cannot be made.</summary>
    public QXObject? CreateObject(IObjectInfo info)
    {
        switch (info.GetObjectType())
        {
            case eObjectType.TRIGGER: return Global.ObjectManager.Create("TriggerObject", info);
            case eObjectType.PROP: return CreateProp(info);
            case eObjectType.AIRPLANE:
                var airplane = Global.ObjectManager.Create("Airplane", info);
                airplane.Live()?.Owner.SetActive(false);
                return airplane;
            default: return null;
        }
    }

    private static QXProp? CreateProp(IObjectInfo info)
    {
        if (!Prop.Map_.TryGetValue(info.GetTblID(), out var row) || TemplateOf(row.PropType) is not { } template
            || Global.ObjectManager.Create(template, info) is not QXProp prop)
        {
            Log.Error($"The prop {info.GetTblID()} cannot be made.");
            return null;
        }
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PropCreated, prop, info);
        return prop;
    }

    private static string? TemplateOf(ePropType type) => type switch
    {
        ePropType.Normal => "Prop",
        ePropType.Interact or ePropType.Interact2 => "InteractProp",
        ePropType.Destroy => "DestroyProp",
        ePropType.Looting => "LootingProp",
        ePropType.Portal => "PortalProp",
        ePropType.UIPopup => "UIPopup",
        ePropType.Ability => "AbilityProp",
        _ => null,
    };

    /// <summary>Nobody sees a game master who does not want to be seen.</summary>
    private Commander? Create(NetObject announced)
    {
        if (announced is NetPlayer { gm_level: > 0, gm_invisible: true }) return null;
        Commander? character = null;
        if (announced is NetCharacter peer) character = CreateCharacterSync(peer);
        else CreateObject(new NetworkObjInfo(announced));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.Add, announced);
        return character;
    }
}
