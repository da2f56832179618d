namespace TBL.Tutorial;

/// <summary>A step of the tutorial.</summary>
[Sheet]
public sealed partial class Tutorial
{
    [Key] public readonly int ID;
    /// <summary>Group number, from 1.</summary>
    public readonly int TutorialGroup;
    /// <summary>Step number within the group, from 1.</summary>
    public readonly int TutorialStep;
    /// <summary>The step may be skipped (skip button, back key).</summary>
    public readonly bool IsForceTutorialType;
    /// <summary>Name of the step's widget template under "UI_New/Widgets/Tutorial_Contents/".</summary>
    public readonly string TutorialPrefabName;
    /// <summary>The step to resume at when this step was saved but not completed.</summary>
    public readonly int TutorialContinueID;
    /// <summary>Start condition.</summary>
    public readonly eTutorialConditionType TutorialStartType;
    /// <summary>Widget class name of the start condition.</summary>
    public readonly string TutorialStartUIClassName;
    // Name of the child object of the start widget over which the step's touch area is laid.
    public readonly string TutorialStartUIButtonName;
    /// <summary>Argument of the start condition (quest task id or contents id).</summary>
    public readonly int TutorialStartID;
    public readonly eTutorialConditionType TutorialEndType;
    /// <summary>Widget class name of the end condition.</summary>
    public readonly string TutorialEndUIClassName;
    public readonly string TutorialEndUIButtonName;
    public readonly int TutorialEndID;
}
