namespace TBL.Tutorial;

/// <summary>A step of the tutorial.</summary>
[Sheet]
public sealed partial class Tutorial
{
    [Key] public readonly int ID;
    public readonly int TutorialGroup; // group number, from 1
    public readonly int TutorialStep; // step number within the group, from 1
    public readonly bool IsForceTutorialType; // the step may be skipped (skip button, back key)
    public readonly string TutorialPrefabName; // name of the step's widget template under "UI_New/Widgets/Tutorial_Contents/"
    public readonly int TutorialContinueID; // the step to resume at when this step was saved but not completed
    public readonly eTutorialConditionType TutorialStartType; // start condition
    public readonly string TutorialStartUIClassName; // widget class name of the start condition
    // Name of the child object of the start widget over which the step's touch area is laid.
    public readonly string TutorialStartUIButtonName;
    public readonly int TutorialStartID; // argument of the start condition (quest task id or contents id)
    public readonly eTutorialConditionType TutorialEndType;
    public readonly string TutorialEndUIClassName; // widget class name of the end condition
    public readonly string TutorialEndUIButtonName;
    public readonly int TutorialEndID;
}
