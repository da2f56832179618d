/*
 * Pages through one ranking, with a toggle between the latest count and the one before. Init must
 * come first: it stores the kind, wires the buttons and forces the first toggle, whose handler
 * Show cuts the rows into pages and calls Turn. Turn draws one page and is also what the previous
 * and next buttons call.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Who leads a ranking, ten to a page, now and as it was counted before.</summary>
public sealed partial class UITotalRankingList : Component
{
    private const int RowsOfPage = 10;
    private const int Day = 44000320, DayBefore = 44000330, Season = 44000030, SeasonBefore = 44000040;

    /// <summary>Now, and before.</summary>
    [Authored] private QXToggle[] toggleDayArray = null!;
    [Authored] private Button btnClose = null!;
    [Authored] private TextGraphic textTitleName = null!;
    [Authored] private ScrollView scrollRankList = null!;
    [Authored] private SceneObject rankListEmpty = null!;
    [Authored] private SceneObject objPage = null!;
    [Authored] private TextGraphic textCurPage = null!;
    [Authored] private TextGraphic textTotalPage = null!;
    [Authored] private Button btnPrev = null!;
    [Authored] private Button btnNext = null!;
    [Authored] private TextGraphic textTip = null!;
    [Authored] private TextGraphic textScoreSheet = null!;
    [Authored] private UITotalRankingListTooltip rankingListToolTip = null!;

    private RankingKind _kind = null!;
    private TotalRankingSideSlotData[][] _pages = [];
    private int _page;

    public bool IsActive => Owner.Active;

    internal void Init(RankingKind kind, string titleName)
    {
        _kind = kind;
        textTitleName.Text = titleName;
        textTip.Text = TextExtension.GetText(kind.Tip);
        textScoreSheet.Text = TextExtension.GetText(kind.Score);
        toggleDayArray[0].SetText(TextExtension.GetText(kind.IsOfSeasons ? Season : Day));
        toggleDayArray[1].SetText(TextExtension.GetText(kind.IsOfSeasons ? SeasonBefore : DayBefore));
        // The function is handed over, not its result, so the rows are read anew whenever a toggle
        // comes on.
        toggleDayArray[0].OnValueChanged.Set(isOn => Show(isOn, kind.Current));
        toggleDayArray[1].OnValueChanged.Set(isOn => Show(isOn, kind.Previous));
        btnClose.OnClick.Set(Close);
        // _page is read at the press, not now, so one handler serves for all pages.
        btnPrev.OnClick.Set(() => Turn(_page - 1));
        btnNext.OnClick.Set(() => Turn(_page + 1));
        Owner.SetActive(true);
        // Comes last, since the handler it sets off needs _kind and the toggles wired above.
        toggleDayArray[0].SetForced(true);
    }

    public void Close() => Owner.SetActive(false);

    private void Show(bool isOn, Func<IEnumerable<TotalRankingSideSlotData>> rows)
    {
        if (!isOn) return;
        // Entries without a rank are dropped before the cut, so they leave no gaps: 23 ranked rows
        // make pages of 10, 10 and 3, and none make no page at all.
        _pages = [.. rows().Where(static row => row.curRank != RankManager.NoRank).Chunk(RowsOfPage)];
        rankListEmpty.SetActive(_pages.Length == 0);
        scrollRankList.Show(_pages.Length > 0);
        objPage.SetActive(_pages.Length > 0);
        textTotalPage.Text = $"/ {_pages.Length}";
        // Without pages this returns at once and the old rows stay in place, but the scroll view
        // was hidden above.
        Turn(0);
    }

    private void Turn(int page)
    {
        // Keeps _page within the pages: a press on previous at page 0, or on next at the last,
        // does nothing.
        if (page < 0 || page >= _pages.Length) return;
        _page = page;
        textCurPage.Text = $"{page + 1}";
        using (var rows = new PooledRows<TotalRankingSideSlot>(scrollRankList.Content))
            foreach (var row in _pages[page]) rows.Next().Set(row, _kind, rankingListToolTip);
        scrollRankList.VerticalPosition = 1;
    }
}
