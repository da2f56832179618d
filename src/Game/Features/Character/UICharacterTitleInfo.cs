/*
 * Lists the titles with the owned ones first, shows the one worn and how many are owned, and adds
 * up what the titles give. Refresh rebuilds all of it from the player's record and the title
 * table. A press in a row leads to TryTitleApply, which asks the server and refreshes after its
 * consent. A row whose time runs out calls Refresh as well, and the title then no longer counts as
 * held.
 */
using System.Globalization;
using DB;
using Engine.UI;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>The titles that there are, those that the character has, and what they give together.</summary>
public sealed partial class UICharacterTitleInfo : UIComponent
{
    [Authored] private TextGraphic txtActiveTitleName = null!;
    [Authored] private SceneObject objEmptyTitle = null!;
    [Authored] private TextGraphic txtTitleCount = null!;
    [Authored] private Image _gauge = null!;
    [Authored] private ScrollView scrollViewTitle = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private SceneObject objEmptyTitleStat = null!;

    /// <summary>What the character has comes first.</summary>
    public void Refresh(bool resetPos)
    {
        var worn = RecordHost.Player.character.title_id;
        // Titles not held appear only if their row allows it, so hidden ones do not count towards
        // the total either. False sorts before true, which puts the held ones first, and the id
        // orders each half.
        var titles = TitleTable.Array_.Select(static row => (Row: row, Held: HeldTitle.Find(row)))
            .Where(static title => title.Held is not null || title.Row.IsShowNotOwn)
            .OrderBy(static title => title.Held is null).ThenBy(static title => title.Row.TitleID).ToList();
        // The block ends the use of the pooled rows before ShowFromTop looks up a child by its
        // index in titles.
        using (var rows = new PooledRows<UICharacterTitleListItem>(scrollViewTitle.Content))
            foreach (var (row, held) in titles) rows.Next().SetData(row, held, row.TitleID == worn, TryTitleApply, () => Refresh(false));
        if (resetPos) ShowFromTop(titles.FindIndex(static title => GameNotificationManager.ShowNotification(GameNotificationType.CharacterNoti, title.Row.TitleID, -1)));

        // Without a match Find returns an empty pair, whose Row is null. A worn title that has run
        // out is no longer held and so is not shown as worn.
        var current = titles.Find(title => title.Held is not null && title.Row.TitleID == worn).Row;
        txtActiveTitleName.Owner.SetActive(current is not null);
        txtActiveTitleName.Text = current.GetTitleColorName();
        objEmptyTitle.SetActive(current is null);
        var count = titles.Count(static title => title.Held is not null);
        txtTitleCount.Text = string.Create(CultureInfo.InvariantCulture, $"{count:n0} / {titles.Count:n0}");
        // With 3 held of 12 listed the gauge stands at 0.25; an empty list gives 0 instead of a
        // division by zero.
        _gauge.FillAmount = titles.Count > 0 ? (float)count / titles.Count : 0;
        RefreshTitleStat();
    }

    /// <param name="titleId">0 takes the present one off.</param>
    public void TryTitleApply(short titleId)
    {
        // Choosing what is already worn sends no request.
        if (titleId != RecordHost.Player.character.title_id) RequestSetTitleApply(titleId).LeaveRunning();
    }

    /// <summary>Nobody should have to look for the title that a dot has told him of.</summary>
    /// <param name="news">The first new one; below 0 for none.</param>
    private void ShowFromTop(int news)
    {
        scrollViewTitle.VerticalPosition = 1;
        // Index 0 already shows at the top, and -1 means nothing new, so only later rows have to
        // be scrolled to.
        if (news > 0) scrollViewTitle.Reveal(scrollViewTitle.Content.GetChild(news).GetComponent<Rect>()!);
    }

    private async Task RequestSetTitleApply(short titleId)
    {
        if (!await Requests.Ask(server => server.SetTitle(titleId))) return;
        if (OwnPlayer.Current is { NetInfo: { } info } player)
        {
            // The character in the scene has its own copy of the title id, which must follow the
            // record before its display is updated.
            info.CharacterInfo.TitleID = RecordHost.Player.character.title_id;
            player.UpdateHudUI();
        }
        Global.UIManager.GetUI<UIInventoryCharPage>().Live()?.RefreshTitle();
        // The page may have been destroyed while the server was answering.
        if (this) Refresh(false);
    }

    private void RefreshTitleStat()
    {
        // Titles may share a stat, so values are added by type: two titles with 5 and 10 attack
        // make one row of 15. Titles without a table row and the type None add nothing.
        var sum = new Dictionary<eStatType, float>();
        foreach (var title in OwnPlayer.Current?.TitleInfos ?? [])
            if (TitleTable.Map_.TryGetValue(title.titleId, out var row))
                foreach (var (type, value) in row.StatType.Zip(row.StatValue))
                    if (type != eStatType.None) sum[type] = sum.GetValueOrDefault(type) + value;
        using (var rows = new PooledRows<UICharacterStat>(_stats))
            foreach (var (type, value) in sum) rows.Next().SetStat(type, value);
        objEmptyTitleStat.SetActive(sum.Count == 0);
    }
}
