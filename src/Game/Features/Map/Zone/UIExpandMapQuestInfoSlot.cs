using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A quest that leads into the zone of a map.</summary>
public sealed partial class UIExpandMapQuestInfoSlot : Component
{
    /// <summary>The words for the other kinds follow it.</summary>
    private const int MainQuestText = 100074;

    [Authored] private Image questImage = null!;
    [Authored] private TextGraphic questNameText = null!;
    [Authored] private TextGraphic questContentText = null!;

    /// <summary>By the kind of quest.</summary>
    [Authored] private Color[] _questNameColor = [];

    public void SetData(t_quest quest_)
    {
        if (quest_ is not { tbl_quest: { } quest, tbl_questTask: { } task }) return;
        var kind = (int)quest.QuestType;
        questImage.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, task.TaskIcon, pooling: true);
        if (questNameText && kind < _questNameColor.Length) questNameText.Color = _questNameColor[kind];
        questNameText.SetText($"{TextExtension.GetText(MainQuestText + kind)} {TextExtension.GetMessageText(quest.Title)}");
        questContentText.SetText(TextExtension.GetMessageText(task.TaskDesc));
    }
}
