using Engine.UI;
using UIExtension;
using BuffRow = TBL.Buff.BuffInfo;

namespace Game;

/// <summary>A kind of buff potion: what it does, for how long, and how many there are.</summary>
public sealed partial class UIBuffPotionSlot : Component
{
    private const int Minutes = 346010, Seconds = 346020;

    /// <summary>Longer times are told in minutes.</summary>
    private const int TIME_SEC_INDICATE_LIMIT = 120;

    [Authored] private Image icon = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _stats = null!;
    [Authored] private TextGraphic textBuffTime = null!;
    [Authored] private TextGraphic textCount = null!;

    /// <summary>The potion has a place.</summary>
    [Authored] private SceneObject objUseFx = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private Button _button = null!;

    /// <param name="place">Where the potion stands; -1 for nowhere.</param>
    public void Set(BuffItemData kind, int place, bool isChosen, Action<int> onPress)
    {
        var (item, buff) = (kind.itemData, kind.buffData);
        icon.ShowSprite(Global.UIManager.GetIconSprite(item.IconName, pooling: true));
        _name.Text = TextExtension.GetText(item.Name);
        _stats.Text = Describe(buff.BuffGroupID);
        textBuffTime.Text = buff.Duration > TIME_SEC_INDICATE_LIMIT ? TextExtension.GetText(Minutes, buff.Duration / 60) : TextExtension.GetText(Seconds, buff.Duration);
        textCount.Text = NumberTexts.Of(kind.Count);
        objUseFx.SetActive(place >= 0);
        _chosen.SetActive(isChosen);
        // One of a kind has a place already: the other can only take that one's.
        _button.Interactable = place < 0;
        _button.OnClick.Set(() => onPress(item.ID));
    }

    private static string Describe(int buffGroup)
    {
        var rows = Array.FindAll(BuffRow.Array_, row => row.GroupID == buffGroup);
        return CharUtil.GetStatToString([.. rows.SelectMany(static row => row.StatType)], [.. rows.SelectMany(static row => row.StatValue)]);
    }
}
