namespace TBL.Tutorial;

/// <summary>A step of the tutorial.</summary>
[Sheet]
public sealed partial class Tutorial
{
    [Key] public readonly int ID;
    public readonly int TutorialGroup;
    public readonly int TutorialStep;
    public readonly bool IsForceTutorialType;
    public readonly string TutorialPrefabName;
    public readonly int TutorialContinueID;
    public readonly eTutorialConditionType TutorialStartType;
    public readonly string TutorialStartUIClassName;
    public readonly string TutorialStartUIButtonName;
    public readonly int TutorialStartID;
    public readonly eTutorialConditionType TutorialEndType;
    public readonly string TutorialEndUIClassName;
    public readonly string TutorialEndUIButtonName;
    public readonly int TutorialEndID;
}
