/*
 * Switches TargetToEnable to the state in Enable; networkSceneID is not read when this is done.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Shows or hides something.</summary>
    [Authored]
    public sealed partial class OperateEnableTarget : OperateItem
    {
        public SceneObject? TargetToEnable;
        public int networkSceneID;
        public bool Enable;

        public override void Do(TriggerBase? trigger, Commander? actor) => TargetToEnable.Live()?.SetActive(Enable);
    }
}
