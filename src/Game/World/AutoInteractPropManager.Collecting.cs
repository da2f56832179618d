namespace Game;

// Gathering whatever is near.
public sealed partial class AutoInteractPropManager
{
    /// <summary>Longer than people take to notice who has come to them.</summary>
    private const float SecondsToGoOn = 1.5f;

    /// <summary>What the character does by itself just now is to gather things.</summary>
    public bool IsGathering => IsAutoCollect && !IsNeededElsewhere;

    /// <summary>Whatever the player has it do meanwhile comes first.</summary>
    private bool IsNeededElsewhere =>
        isAutoInteract || Global.UIManager.IsPlayerAddressed || Global.GameManager.IngameSetting.IsAutoBattleMode()
        || OwnPlayer.Current?.Movement.isAutoMove == true && Walk is not { AutoMoveTargetType: AutoMoveManager.TargetType.Quest, AutoMoveTargetId: Nothing };

    /// <summary>The character leaves what it does by itself, and gathers whatever is near until it is told to stop.</summary>
    public void PlayAutoCollect()
    {
        StopAuto();
        Walk.StopAutoMove();
        if (Global.GameManager.IngameSetting.IsAutoBattleMode()) Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.None;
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
        if (IsNeededElsewhere || OwnPlayer.Current is not { } player) return;
        if (!InitTargetProp(null))
        {
            Walk.StopAutoMove();
            return;
        }
        player.SetTargetCharacter(null, lookAt: false, attachedFx: false);
        if (IsNearDistanceProp()) OnInteractProp();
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
