namespace Game;

public partial class Operate
{
    /// <summary>Lets a cut scene come before or after everything else.</summary>
    [Authored]
    public sealed partial class OperateCutscene : OperateItem
    {
        public enum CutSceneType
        {
            Cutscene_Pre = 0,
            CutScene_Post = 1,
        }

        public CutSceneType Type;

        /// <summary>Set by code: what follows the cut scene.</summary>
        internal Action? OnCompleteAction;

        public override void Do(TriggerBase? trigger, Commander? actor) => OnCompleteAction?.Invoke();
    }
}
