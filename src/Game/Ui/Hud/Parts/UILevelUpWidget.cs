using System.Globalization;
using DB;
using Engine.UI;
using TBL.PlayerLevelTable;
using UIExtension;

namespace Game;

/// <summary>Celebrates a new level for a moment. It stands where messages do, since a reward is often followed at once by a talk that closes all windows.</summary>
public partial class UILevelUpWidget : UIWidget
{
    private const int SkillPoints = 100086;

    /// <summary>Seconds to show it.</summary>
    [Authored] private float lifeTime = 3;
    [Authored] private TextGraphic levelText = null!;
    [Authored] private TextGraphic skillPointText = null!;
    [Authored] private Rect _sign = null!;

    /// <summary>The one that is seen now.</summary>
    internal static UILevelUpWidget? Shown => Global.UIManager.FindChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD).Live()?.LevelSign;

    /// <summary>What is seen of it.</summary>
    internal Rect Sign => _sign;

    public void SetLevelupInfo(int preLevel, int currLevel)
    {
        levelText.Text = $"{RecordHost.Player.character.level}";
        var gained = GetRemainSkillPoint(currLevel) - GetRemainSkillPoint(preLevel);
        if (skillPointText)
        {
            skillPointText.Owner.SetActive(gained != 0);
            skillPointText.Text = string.Create(CultureInfo.InvariantCulture, $"{TextExtension.GetText(SkillPoints)} +{gained}");
        }
        CallLater(nameof(CloseNow), lifeTime);
    }

    /// <summary>The points that the character had not spent at a level, had it spent what it has by now.</summary>
    public int GetRemainSkillPoint(int level)
    {
        var records = RecordHost.Player;
        var points = records.skillPoint;
        var earned = 0;
        foreach (var row in Character.Array_)
            if (row.ClassType == records.class_type && row.Level <= level) earned += row.LevelUpRewardSkillPoint;
        return Math.Max(0, points.etc_point + earned - points.use_point - points.etc_use_point);
    }

    public void CloseNow() => OnClose(true);
}
