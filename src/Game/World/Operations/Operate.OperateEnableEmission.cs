/*
 * Sets whether a particle system emits, by a null-conditional assignment that does nothing when
 * the system is gone.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Lets smoke or sparks begin or end.</summary>
    [Authored]
    public sealed partial class OperateEnableEmission : OperateItem
    {
        public Particles? PSToEmissionEnable;
        public bool Enable;

        public override void Do(TriggerBase? trigger, Commander? actor) => PSToEmissionEnable.Live()?.Emits = Enable;
    }
}
