/*
 * Fills one line of the result from a player's statistics. SetData does all the work in one pass
 * and overwrites each part, so a slot can be filled again for somebody else.
 */
using System.Globalization;
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;
using UIExtension;

namespace Game;

/// <summary>What one player has done in a dungeon.</summary>
public sealed partial class PlayerInfoSlot : Component
{
    private const int Rank = 200390;

    [Authored] private SceneObject _selectedObj = null!;
    [Authored] private SceneObject _levelUpObj = null!;
    [Authored] private Image _characterIconImg = null!;

    /// <summary>The player left early.</summary>
    [Authored] private SceneObject _leaveInfoObj = null!;
    [Authored] private TextGraphic _rankText = null!;
    [Authored] private SceneObject _topRankObj = null!;
    [Authored] private TextGraphic _levelText = null!;
    [Authored] private TextGraphic _nameText = null!;
    [Authored] private TextGraphic _damagePercentText = null!;
    [Authored] private SceneObject _topPlayerReviveObj = null!;
    [Authored] private SceneObject _topPlayerAttackObj = null!;

    public void SetData(GameResultStat stat_, int playerNetworkSceneID_, long totalDamage_)
    {
        _selectedObj.SetActive(stat_.networkSceneId == playerNetworkSceneID_);
        _levelUpObj.SetActive(stat_.level_up > 0);
        // A class without a row leaves this null, and the icon is then asked for with a null name.
        var row = Array.Find(Character.Array_, row => row.ClassType == stat_.class_type);
        _characterIconImg.ShowSprite(Global.UIManager.GetIconSprite(row?.ClassBigIcon, true));
        // The peer is looked up at this moment: if the network manager has none for the player, or
        // there is no manager, the player counts as gone.
        _leaveInfoObj.SetActive(Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.GetPeer(stat_.networkSceneId) is null);
        _rankText.SetText(Rank, stat_.rank);
        _topRankObj.SetActive(stat_.rank == 1);
        // A level_up above 0 is itself the level to show, not a number of levels to add.
        _levelText.Text = StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), stat_.level_up > 0 ? stat_.level_up : stat_.level);
        // A player without a written name, but with an index above 0, gets a name from the table.
        _nameText.Text = string.IsNullOrEmpty(stat_.name) && stat_.name_index > 0 ? TextExtension.GetNickName(stat_.name_index) : stat_.name;
        // The 100.0 makes this a division of doubles; 250 of 1000 gives 25%. A total of 0 gives 0%
        // instead of dividing by it.
        _damagePercentText.Text = string.Create(CultureInfo.InvariantCulture, $"{(totalDamage_ == 0 ? 0 : 100.0 * stat_.TotalDamage / totalDamage_):0}%");
        _topPlayerReviveObj.SetActive(stat_.titleList.Contains(eRewardReasonType.DungeonRevivalRanker));
        _topPlayerAttackObj.SetActive(stat_.titleList.Contains(eRewardReasonType.DungeonDamageRanker));
    }
}
