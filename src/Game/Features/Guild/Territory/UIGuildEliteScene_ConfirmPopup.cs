/*
 * Drives a popup that confirms moving an elite into a hall place or into one of the two mine
 * places. SetAgitPosition and SetMineElite fill it through Show and bind the save button, so one
 * of them must run before the button can save. Saving first empties the elite's other places
 * through ChangeHall and ChangeMine, one awaited request after another, and then sets the new
 * place. Finish ends both ways of saving, whether the requests went through or not.
 */
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>Asks before an elite changes its place, and says whose place it takes.</summary>
public sealed partial class UIGuildEliteScene_ConfirmPopup : UIPopup
{
    private const int TakesOver = 23000010, WasAtRest = 23000070;

    [Authored] private Button _exit_btn = null!;

    /// <summary>For a place where nobody stands.</summary>
    [Authored] private SceneObject _contents01_object = null!;

    /// <summary>For one where somebody does.</summary>
    [Authored] private SceneObject _contents02_object = null!;
    [Authored] private TextGraphic _contents01_elitename_text = null!;
    [Authored] private Image _contents01_eliteicon_image = null!;
    [Authored] private TextGraphic _contents01_message01_text = null!;
    [Authored] private TextGraphic _contents01_message02_text = null!;
    [Authored] private TextGraphic _contents02_elitename01_text = null!;
    [Authored] private Image _contents02_eliteicon01_image = null!;
    [Authored] private TextGraphic _contents02_elitename02_text = null!;
    [Authored] private Image _contents02_eliteicon02_image = null!;
    [Authored] private TextGraphic _contents02_status_text = null!;
    [Authored] private Button _save_free_btn = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _exit_btn.OnClick.Set(OnTapExit);
    }

    public void OnTapExit() => OnClose(true);

    public void OnBackButton() => OnClose(true);

    public void SetAgitPosition(int eliteLevelIndex, int agitPosition, Action onRefreshEvent)
    {
        // The caller passes an index into the level table, and Show turns it into the elite's id,
        // which the save needs. A position beyond the end of the hall yields 0, which Show treats
        // as a place where nobody stands.
        var elite = Show(eliteLevelIndex, ElitePlaces.Hall.ElementAtOrDefault(agitPosition));
        _save_free_btn.OnClick.Set(() => SaveAgitPosition(elite, agitPosition, onRefreshEvent).LeaveRunning());
    }

    public void SetMineElite(bool isAttack, int eliteLevelIndex, Action onRefreshEvent)
    {
        var elite = Show(eliteLevelIndex, ElitePlaces.Mine(isAttack).FirstOrDefault());
        _save_free_btn.OnClick.Set(() => SaveMineElite(isAttack, elite, onRefreshEvent).LeaveRunning());
    }

    /// <summary>Whoever stands elsewhere is taken from there first. When that fails nothing more happens.</summary>
    public async Task SaveAgitPosition(int eliteId, int agitPosition, Action onRefreshEvent)
    {
        // Both answers are taken before the first await, so they describe the places as they were
        // when the button was tapped.
        var (attacks, defends) = (ElitePlaces.Holds(ElitePlaces.Attack, eliteId), ElitePlaces.Holds(ElitePlaces.Defence, eliteId));
        // A mine place is cleared with 0 only if the elite holds it, and the first failed request
        // skips the rest. In the hall, if elite 7 stands at place 0 and goes to place 2, where 9
        // stands, place 0 becomes 0, place 2 becomes 7 and the others keep theirs. So 9 loses its
        // place without a request of its own.
        if ((!attacks || await ChangeMine(isAttack: true, 0)) && (!defends || await ChangeMine(isAttack: false, 0)))
            await ChangeHall((place, elite) => place == agitPosition ? eliteId : elite == eliteId ? 0 : elite);
        Finish(onRefreshEvent);
    }

    /// <inheritdoc cref="SaveAgitPosition"/>
    public async Task SaveMineElite(bool isAttack, int eliteId, Action onRefreshEvent)
    {
        // A guild without a mine is only told so.
        var stays = GuildManager.Tables is { info.guild_mine_grade: 0 };
        // With mine grade 0 the hall is left as it is, so the elite does not lose its place there
        // for a mine that the guild lacks. The last request is still sent, as its answer is what
        // tells the player. Missing tables do not count as grade 0.
        if ((stays || !ElitePlaces.Holds(ElitePlaces.Hall, eliteId) || await ChangeHall((_, elite) => elite == eliteId ? 0 : elite))
            && (!ElitePlaces.Holds(ElitePlaces.Mine(!isAttack), eliteId) || await ChangeMine(!isAttack, 0)))
            await ChangeMine(isAttack, eliteId);
        Finish(onRefreshEvent);
    }

    private static async Task<bool> ChangeHall(Func<int, short, int> whoStands)
    {
        // The result arrives through a callback. It starts as false, so a request that ends
        // without calling back counts as failed and stops the chain in the caller.
        var isDone = false;
        await GuildManager.GuildEliteAgitChangePositionCoroutine(ElitePlaces.HallWith(whoStands), result => isDone = result);
        return isDone;
    }

    private static async Task<bool> ChangeMine(bool isAttack, int elite)
    {
        var isDone = false;
        await GuildManager.GuildEliteMineChangePositionCoroutine(isAttack, ElitePlaces.MineWith(elite), result => isDone = result);
        return isDone;
    }

    private void Finish(Action onRefreshEvent)
    {
        // The refresh comes before the closing and also runs after a failure, so the caller must
        // pass a real action. The popup may have been destroyed during the awaits, hence the check
        // before it closes itself.
        onRefreshEvent();
        if (this) OnClose(false);
    }

    /// <summary>Answers the elite that is to stand there.</summary>
    private int Show(int eliteLevelIndex, int holder)
    {
        var level = EliteLevel.Map_[eliteLevelIndex];
        var where = ElitePlaces.TextOf(level.EliteID);
        var status = where > 0 ? TextExtension.GetText(where) : "";
        // The grade picks which level of the present holder is shown. Without guild tables, or for
        // an elite missing from the list, it falls back to 0.
        var grade = GuildManager.Tables?.guild_elite_list?.Find(elite => elite.elite_id == holder)?.elite_grade ?? 0;
        var old = holder < 1 ? null : EliteInfo.LevelOf(holder, grade);
        // Exactly one of the two contents is visible. The new elite is written into both
        // regardless, while the second name and icon are touched only when there is an old elite
        // to show.
        _contents01_object.SetActive(old == null);
        _contents02_object.SetActive(old != null);
        Show(_contents01_elitename_text, _contents01_eliteicon_image, level);
        Show(_contents02_elitename01_text, _contents02_eliteicon01_image, level);
        if (old != null) Show(_contents02_elitename02_text, _contents02_eliteicon02_image, old);
        (_contents01_message01_text.Text, _contents02_status_text.Text) = (status, status);
        _contents01_message02_text.Text = TextExtension.GetMessageText(where > 0 ? TakesOver : WasAtRest);
        return level.EliteID;
    }

    private static void Show(TextGraphic name, Image icon, EliteLevel level) =>
        (name.Text, icon.Sprite) = (UIGuildEliteListSlot.NameOf(level), Global.UIManager.GetIconSprite(level.BossImageName, true));
}
