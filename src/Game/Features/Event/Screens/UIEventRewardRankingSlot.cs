/*
 * Fills one row of an event's ranking with rank, class picture, name and value, and marks the row
 * whose character_uid is the player's own.
 */
using System.Globalization;
using DB;
using DB.game.ranking;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody in the ranking of an event.</summary>
public sealed partial class UIEventRewardRankingSlot : Component
{
    [Authored] private RankMark _rank = null!;
    [Authored] private Image _classImg = null!;
    [Authored] private TextGraphic _nameText = null!;
    [Authored] private TextGraphic _valueText = null!;

    /// <summary>Shows that it is the player himself.</summary>
    [Authored] private SceneObject _own = null!;

    public void SetData(t_event_ranking rankingInfo_)
    {
        _rank.Show(rankingInfo_.rank, rankingInfo_.rank.ToString(CultureInfo.InvariantCulture));
        // A class without a row in the table leaves the picture as it is.
        if (Array.Find(TBL.PlayerTable.Character.Array_, row => row.ClassType == rankingInfo_.class_type) is { } type)
            _classImg.Sprite = Global.UIManager.GetIconSprite(type.ClassBigIcon, true);
        // The ranking can hold NPCs: a uid that is a key of the NPC table takes its name from the
        // game's texts. Any other name comes from the ranking entry and goes through Markup.Plain
        // first.
        var resident = TBL.NPCTable.NPC.Map_.GetValueOrDefault((int)rankingInfo_.character_uid.Value);
        _nameText.Text = resident is null ? Markup.Plain(rankingInfo_.character_name) : TextExtension.GetText(resident.Name);
        _own.SetActive(rankingInfo_.character_uid == RecordHost.Player.character_uid);
        _valueText.Text = rankingInfo_.value.ToString(CultureInfo.InvariantCulture);
    }
}
