namespace Game;

// Gathering whatever is near.
public sealed partial class AutoInteractPropManager
{
    /// <summary>The character gathers whatever is near, until it is told to stop.</summary>
    public void PlayAutoCollect()
    {
        ClearInfo();
        IsAutoCollect = checkFindingProp = true;
    }

    public void StopAutoCollect()
    {
        IsAutoCollect = false;
        ReleasePlayer();
        Walk.StopAutoMove();
    }

    /// <summary>Uses what the character has walked to, or walks to the next when it is gone.</summary>
    public void InteractCollect()
    {
        if (Global.ObjectManager.HasByNID(netSceneId)) OnInteractProp();
        else FindAndMoveToProp();
    }

    public void FindAndMoveToProp()
    {
        if (OwnPlayer.Current is not { } player) return;
        player.SetTargetCharacter(null, lookAt: false, attachedFx: false);
        if (!InitTargetProp(null)) Walk.StopAutoMove();
        else if (IsNearDistanceProp()) OnInteractProp();
        else Walk.SetAutoMove(AutoMoveManager.TargetType.Quest, Zone, Nothing, propPosition, interactRange);
    }

    private void UpdateAutoCollect()
    {
        if (checkFindingProp)
        {
            FindAndMoveToProp();
            checkFindingProp = false;
        }
        if (OwnPlayer.Current is not { } player) return;
        var isUnderWay = autoModeState != eAutoModeType.None || player.Movement.IsMoving != CharacterMovement.eMoveType.None;
        if (isUnderWay && Actions?.IsInteractPrgoress() != false) return;
        checkFindingProp = true;
    }
}
