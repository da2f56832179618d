/*
 * Keeps the guardians, the groups they were drawn from and a close callback, then hands them to
 * the compose or awaken result widget. An awakening is stored as lists of one entry, so both
 * setters fill the same fields and ShowAwaken reads the first entry back.
 */
namespace Game;

// Guardians that have become others.
public sealed partial class UIGuardianShowResult
{
    private List<GuardianUid> _guardians = [];
    private List<int> _randomGroups = [];

    /// <param name="groupIds">What each of them was drawn from.</param>
    public void SetComposeData(List<GuardianUid> uids, List<int> groupIds, Action? close) => (_guardians, _randomGroups, _onClose) = (uids, groupIds, close);

    public void SetAwakenData(GuardianUid uid, int groupId, Action? close) => SetComposeData([uid], [groupId], close);

    private void ShowCompose()
    {
        // If the widget can't be opened the callback runs at once, so whoever waits for the close
        // still goes on.
        if (Global.UIManager.OpenUI<UIGuardianComposeResultWidget>(false) is { } result) result.Init(_guardians, _randomGroups, _onClose);
        else _onClose?.Invoke();
    }

    private void ShowAwaken()
    {
        if (Global.UIManager.OpenUI<UIGuardianAwakenResultWidget>(false) is { } result) result.Init(_guardians.FirstOrDefault(), _randomGroups.FirstOrDefault(), _onClose);
        else _onClose?.Invoke();
    }
}
