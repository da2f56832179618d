using DB;
using Engine.Dialogue;
using TBL.PlayerTable;

namespace Game;

/// <summary>Lets somebody else speak in the conversation that is open.</summary>
public sealed partial class QXCharacter : DialogueCommand
{
    public int CharacterNameId;
    public Sprite? Portrait;
    public PortraitPositionType PositionType = PortraitPositionType.Left;
    public bool Move = true;
    public bool IsPlayer;

    protected override void OnEnter()
    {
        if (IsPlayer && (InPlay.Of<OwnFace>().Picture.Live() ?? FindOwnPortrait()).Live() is { } own) Portrait = own;
        Global.UIManager.GetUI<UIConversationBox>()?.SetCharacter(new QXCharacterOption
        {
            characterNameId = CharacterNameId,
            portrait = Portrait,
            positionType = PositionType,
            move = Move,
            isPlayer = IsPlayer,
        });
        Continue();
    }

    /// <summary>The emblem of the class, for as long as the face is not drawn.</summary>
    private static Sprite? FindOwnPortrait()
    {
        var type = RecordHost.Player.class_type;
        return Array.Find(Character.Array_, row => row.ClassType == type) is { } row ? Global.UIManager.GetIconSprite(row.ConversationImg_path, true) : null;
    }
}
