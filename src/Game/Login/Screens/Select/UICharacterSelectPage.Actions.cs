/*
 * Handles what the player does on the selection page: entering the world, creating a character,
 * leaving the account, zooming and turning the body. It also triggers an idle gesture from time to
 * time. The methods act on the _actorObject that ImplChangeCharacter puts on the stage, and those
 * that turn or animate it do nothing while there is none.
 */
using System.Numerics;
using Engine.UI;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

public sealed partial class UICharacterSelectPage
{
    /// <summary>
    /// The sign makes a drag of 100 pixels along positive X turn the body by -50 degrees.
    /// </summary>
    private const float DegreesPerPixel = -0.5f;

    /// <summary>Seconds between gestures of a character that stands about.</summary>
    public float peaceIdleMinInterval = 20, peaceIdleMaxInterval = 40;

    private double nextPeaceIdleTime;

    /// <summary>Enters the world with the account's character of a class.</summary>
    public bool OnSelectCharacter(PlayerClass row)
    {
        // Without a character of this class no request is sent and the caller gets false.
        if (Characters?.characterList.Find(character => character.class_type == row.ClassType) is not { } character) return false;
        // Not awaited, so true means that the request has started, not that it succeeded.
        RequestSelectCharacterAsync(character.character_uid).LeaveRunning();
        return true;
    }

    public async Task RequestSelectCharacterAsync(CharacterUid uid)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // The login goes on only after the selection has been accepted.
        if (await Global.LoginManager.OnSelectCharacterAsync(uid)) Global.LoginManager.ReceivedLoginCharacter(true);
    }

    public void OnCreateCharacter() => Global.UIManager.OpenUIScene<UICharacterCreateScene>();

    /// <summary>Leaves the account.</summary>
    public void OnAccountChange()
    {
        Characters?.OnDestroy();
        Global.NetworkDevice.CloseOutGameServer();
        Global.LoginManager.Logout();
        // Returns to a login page already in the history instead of stacking another.
        if (Global.UIManager.HasUISceneHistory<UILoginPage>()) Global.UIManager.CloseScene(false, true);
        else Global.UIManager.OpenUIScene<UILoginPage>(true);
    }

    public void OnZoomIn()
    {
        if (_playerSlot) _playerSlot.PlayZoomIn();
        ShowZoomButtons(isNear: true);
    }

    public void OnZoomOut()
    {
        if (_playerSlot) _playerSlot.PlayZoomOut();
        ShowZoomButtons(isNear: false);
    }

    public void OnRotateDrag(PointerEvent pointer)
    {
        if (_actorObject == null) return;
        var turn = Rotation.AroundAxis(Vector3.UnitY, pointer.Delta.X * DegreesPerPixel);
        // Turns the body itself in world space; normalizing keeps many small turns from distorting
        // the rotation.
        _actorObject.Transform.WorldRotation = Quaternion.Normalize(_actorObject.Transform.WorldRotation * turn);
    }

    protected override void OnFrame()
    {
        if (_actorObject == null || Clock.GameTime < nextPeaceIdleTime) return;
        _actorObject._animationModule.Live()?.SetAnimatorTrigger(CharacterAnimatorHash.PeaceIdleEvent);
        // With 20 and 40, a gesture at second 100 puts the next between 120 and 140.
        nextPeaceIdleTime = Clock.GameTime + Dice.Range(peaceIdleMinInterval, peaceIdleMaxInterval);
    }

    private void ShowEnterButton(CharacterSelectToggle slot)
    {
        if (_gotoCharSelect == null) return;
        _gotoCharSelect.Owner.SetActive(slot.t_character is not null);
        // First throws for a class without a row, so this needs a slot whose class is in the
        // table.
        var row = PlayerClass.Array_.First(row => row.ClassType == slot.Characterid);
        _gotoCharSelect.OnClick.Set(() => OnSelectCharacter(row));
    }

    private void ShowZoomButtons(bool isNear)
    {
        _zoomInBtn.Show(!isNear);
        _zoomOutBtn.Show(isNear);
    }
}
