/*
 * Serves the client's calls about the forced tutorial and about contents popups. The tutorial's
 * state is answered straight from the tables, while changes run as deeds on the player and their
 * result code goes to return_action__. Popups lie in blocks of two parallel arrays, contents_index
 * and state, in which index 0 marks a free place. Announce fills such a place, and
 * MoveContentsPopupProgressToHistory later turns a waiting entry into a read one.
 */
using DB.game;
using TBL.ContentsPopup;

namespace Service;

// How far a character has come in its lessons; which announcements of the game's parts it has had, and which of them it has read.
internal sealed partial class FieldSession
{
    private const int Waiting = 0, Read = 1;

    public override void GetForceTutorial(Delegate_GetForceTutorial__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Tables.tutorial_force.tutorial_id, Tables.tutorial_force.is_completed);

    public override void SetForceTutorial(int tutorialID, bool isCompleted, Delegate_SetForceTutorial__out__ return_action__, Current current__) =>
        _player.KeepLesson(tutorialID, isCompleted, return_action__.Invoke);

    public override void RegisterContentsPopupHistory(int contentsIndex, Delegate_RegisterContentsPopupHistory__out__ return_action__, Current current__) =>
        _player.Do(deed => Announce(deed, contentsIndex, Read), return_action__.Invoke);

    public override void RegisterContentsPopupProgressing(int contentsIndex, Delegate_RegisterContentsPopupProgressing__out__ return_action__, Current current__) =>
        _player.Do(deed => Announce(deed, contentsIndex, Waiting), return_action__.Invoke);

    public override void MoveContentsPopupProgressToHistory(int contentsIndex, Delegate_MoveContentsPopupProgressToHistory__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var block = Need(BlockWith(deed.Mine.Tables, contentsIndex));
            // The block was found by this very index, so IndexOf can't give -1 here, and the same
            // place holds for both arrays.
            block.state[Array.IndexOf(block.contents_index, contentsIndex)] = Read;
        }, return_action__.Invoke);

    private static void Announce(Deed deed, int popup, int state)
    {
        Need(ContentsPopup.Map_.ContainsKey(popup));
        // A popup is announced once, whatever its state, so one that is waiting can't be
        // registered again as read.
        Need(BlockWith(deed.Mine.Tables, popup) is null);
        var blocks = deed.Mine.Tables.contents_popup_history;
        // Searching for popup 0 finds the first block that still has a free place.
        var block = BlockWith(deed.Mine.Tables, 0);
        // Count is read before Add, so positions run from 0: with two full blocks, the new one
        // gets pos 2.
        if (block is null) blocks.Add(block = new t_contents_popup_history { pos = blocks.Count });
        var place = Array.IndexOf(block.contents_index, 0);
        (block.contents_index[place], block.state[place]) = (popup, state);
    }

    private static t_contents_popup_history? BlockWith(PCTables tables, int popup) =>
        tables.contents_popup_history.Find(block => Array.IndexOf(block.contents_index, popup) >= 0);
}
