/*
 * Takes a name for the new character from typing, from suggestion toggles or from a generator, and
 * hands it to the customizing scene. Write puts chosen and generated names into the one input
 * field, which is the only source read on confirmation. OnClick_CreateNickName checks that text
 * through NickNameRules, asks again if it is not among the suggestions, and ends in
 * _CreateCharacter.
 */
using Engine.UI;

namespace Game;

/// <summary>Asks for the name of a new character, and makes one up on request.</summary>
public sealed partial class UICreateNickNamePopup : UIPopup
{
    private const int NotSuggested = 5400300, NoneFree = 9000030;

    [Authored] private InputField _ninckNamePopup_NickNameInput = null!;
    [Authored] private Button _ninckNamePopup_CreateNickNameBtn = null!;
    [Authored] private Button _ninckNamePopup_CreateNickNameCancelBtn = null!;
    [Authored] private Button _nickNamePopup_AutoNickNameBtn = null!;
    [Authored] private SceneObject _usableNickNameObj = null!;
    [Authored] private QXToggle?[] _usableNickNameToggles = [];

    /// <summary>
    /// Null or empty means there is nothing to compare with, so a valid name is accepted without a
    /// question.
    /// </summary>
    private List<string>? _usableNickNameList;

    /// <summary>Names that are known to be free; none hides the choice.</summary>
    public void SetUsableNickNameList(List<string>? nickNameList)
    {
        _usableNickNameList = nickNameList;
        _usableNickNameObj.Show(nickNameList is { Count: > 0 });
        for (var i = 0; i < _usableNickNameToggles.Length; i++)
        {
            // Toggle and name share an index: with three toggles and two names the third toggle is
            // hidden. A missing toggle is skipped without shifting the rest.
            if (_usableNickNameToggles[i].Live() is not { } toggle) continue;
            var name = nickNameList?.ElementAtOrDefault(i);
            toggle.Owner.SetActive(name is not null);
            if (name is not null) toggle.SetText(name);
        }
    }

    public void _OnClickUsableNickNameToggle(bool isOn, int index)
    {
        // Switching a toggle off empties the input, while an index beyond the list changes
        // nothing.
        if (!isOn) Write("");
        else if (_usableNickNameList?.ElementAtOrDefault(index) is { } name) Write(name);
    }

    public void OnClick_CreateNickName()
    {
        // On false TryRead has already opened a message, so nothing more is said here.
        if (!NickNameRules.TryRead(_ninckNamePopup_NickNameInput, out var name)) return;
        // A name outside the suggestions goes to a popup that gets _CreateCharacter as its
        // callback.
        if (_usableNickNameList is not { Count: > 0 } || _usableNickNameList.Contains(name)) _CreateCharacter();
        else Global.UIManager.OpenMsgPopup(NotSuggested, null, _CreateCharacter);
    }

    public void _CreateCharacter()
    {
        // Reads and trims the input again because it may run later, as that callback; it does
        // nothing unless the customizing scene is current.
        if (_ninckNamePopup_NickNameInput && Global.UIManager.GetCurScene() is UICharacterCreateCustomizingScene scene)
            scene.CreateCharacter(_ninckNamePopup_NickNameInput.Text.Trim(), () => _ninckNamePopup_NickNameInput.Live()?.Activate()).LeaveRunning();
    }

    public void OnClick_CreateNickNameCancel() => OnClose(true);

    public void OnClick_AutoNickName() => SetAutoNickName();

    public void SetAutoNickName() => Write(RandomNickName.Compose());

    /// <summary>Finds a name that nobody has.</summary>
    public async Task SetAutoNickNameFromServer()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // Empties the field so the old name is not taken for the answer during the wait.
        Write("");
        var name = await RandomNickName.FindFree();
        // The popup can be destroyed while the request runs, and its input must not be touched
        // then.
        if (this == null) return;
        if (name.Length > 0) Write(name);
        else Global.UIManager.OpenMsgPopup(NoneFree);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _ninckNamePopup_CreateNickNameBtn.OnClick.Set(OnClick_CreateNickName);
        _ninckNamePopup_CreateNickNameCancelBtn.OnClick.Set(OnClick_CreateNickNameCancel);
        _nickNamePopup_AutoNickNameBtn.OnClick.Set(OnClick_AutoNickName);
        for (var i = 0; i < _usableNickNameToggles.Length; i++)
        {
            // A for loop has one variable for all its lambdas; without this copy each toggle would
            // report the array's length as its index.
            var index = i;
            if (_usableNickNameToggles[i].Live() is { } toggle) toggle.OnValueChanged.Set(isOn => _OnClickUsableNickNameToggle(isOn, index));
        }
        if (_ninckNamePopup_NickNameInput == null) return;
        _ninckNamePopup_NickNameInput.CheckWhenWritten(NickNameRules.CheckWords);
        _ninckNamePopup_NickNameInput.OnSubmit.Set(_ => OnClick_CreateNickName());
        _ninckNamePopup_NickNameInput.Activate();
    }

    private void Write(string text)
    {
        _ninckNamePopup_NickNameInput.Text = text;
    }
}
