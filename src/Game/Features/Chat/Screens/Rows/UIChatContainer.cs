using DB;
using Engine.Text;
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

/// <summary>A line with the speaker's face: at one side the player's own, at the other those of others. No screen has it yet.</summary>
[Waiting("Lines of the chat have no faces.")]
public sealed partial class UIChatContainer : UIComponent
{
    /// <summary>The player's own, then that of others.</summary>
    [Authored] private SceneObject[] _goPanel = [];
    [Authored] private TextGraphic[] _name = [];
    [Authored] private TextGraphic[] _txtMessage = [];
    [Authored] private Image[] _imgIcon = [];

    public void SetItemData(ChatMessage itemData)
    {
        var side = itemData.character_uid == RecordHost.Player.character_uid ? 0 : 1;
        _goPanel[side].Show(true);
        _goPanel[1 - side].Show(false);
        _txtMessage[side].Text = ChatText.Show(itemData);
        _name[side].Text = Markup.Plain(itemData.character_name);
        if (itemData.chatType == eChatType.System) _imgIcon[side].Sprite = null;
        else if (Array.Find(Character.Array_, row => row.ClassType == itemData.class_type) is { } row)
            _imgIcon[side].Sprite = Global.UIManager.GetIconSprite(row.DisplayIconSprite_path, true);
    }
}
