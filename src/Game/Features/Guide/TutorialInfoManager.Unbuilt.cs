namespace Game;

public sealed partial class TutorialInfoManager
{
    public void Initialize() => Unbuilt.Tell();

    public void UnInitialize() => Unbuilt.Tell();

    /// <summary>Lets the present step begin as soon as what it waits for has happened.</summary>
    public void SetTutorialStartCondition() => Unbuilt.Tell();

    /// <summary>Whether a screen may open while the player is led.</summary>
    public bool CheckOpenUI(string typeName) => Unbuilt.Answer(true);

    /// <summary>Tells the tutorial what the player did.</summary>
    public void CheckTutorialCondition(eTutorialConditionType conditionType_, int value_, string uiClassName_) => Unbuilt.Tell();

    /// <summary>A lesson runs that the player has to see to its end.</summary>
    public bool IsNonSkipableTutorialPlaying() => Unbuilt.Answer(false);

    public void CloseTututorial(bool forceEnd_) => Unbuilt.Tell();

    public bool IsPlaying() => Unbuilt.Answer(false);

    public bool CanShowEventNotiPopup() => Unbuilt.Answer(true);
}
