using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The card of a mode in which players fight each other.</summary>
public abstract partial class UIPvpModeContainer : Component
{
    private const int SeasonText = 40100025, EntriesText = 40000052;
    private const string LeftColor = "<color=gold>{0}</color>", MostColor = "<color=soft>{0}</color>";

    [Authored] private TextGraphic _textRank = null!;
    [Authored] private TextGraphic _textSeasonValue = null!;
    [Authored] private TextGraphic linkTryCount = null!;
    [Authored] private ContentLock _lock = null!;
    [Authored] private Button _btnEnter = null!;

    /// <summary>What says how one stands; hidden while the mode is locked.</summary>
    [Authored] private SceneObject rankObj = null!;

    protected abstract string Lobby { get; }

    protected abstract ePVPType Mode { get; }

    protected abstract int MostEntries { get; }

    /// <summary>Tells the player why not.</summary>
    protected abstract bool IsOpenNow();

    public bool CheckInto() => _lock.Check() && IsOpenNow();

    /// <summary>The whole card can be pressed.</summary>
    public void OnEnter(Action enter)
    {
        _btnEnter.OnClick.Set(enter);
        _lock.GetComponent<Button>()?.OnClick.Set(enter);
    }

    /// <param name="thumbnail">Null as long as the channel has not told.</param>
    public virtual void Init(PVPThumbnail? thumbnail)
    {
        // What has just opened is new only to who asks first.
        var isOpen = thumbnail is null ? _lock.Show(Lobby) : _lock.IsOpen;
        rankObj.SetActive(isOpen);
        linkTryCount.Show(isOpen);
        var left = Math.Clamp(MostEntries - RecordHost.Player.UsedCount(eResetDateType.PvPPlayCount, (int)Mode), 0, MostEntries);
        linkTryCount.Text = TextExtension.GetText(EntriesText, string.Format(LeftColor, left), string.Format(MostColor, MostEntries));
        if (thumbnail is null) return;
        _textRank.Text = UIPVPCrimsonBattleScene.GetRankText(thumbnail.rank);
        _textSeasonValue.Text = TextExtension.GetText(SeasonText, thumbnail.season_index < 0 ? "-" : thumbnail.season_index);
    }
}
