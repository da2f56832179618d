namespace Game;

public sealed partial class ObjectManager
{
    /// <summary>The objects as a pass finds them: who comes during the pass is not part of it.</summary>
    private readonly List<QXObject> _pass = [];

    public override void OnUpdate(float deltaTime)
    {
        Cleanup();
        Pass(static (updated, delta) => updated.OnUpdate(delta), deltaTime);
    }

    public override void OnLateUpdate(float deltaTime) => Pass(static (updated, _) => updated.OnLateUpdate(), deltaTime);

    public override void OnFixedUpdate(float deltaTime) => Pass(static (updated, _) => updated.OnFixedUpdate(), deltaTime);

    /// <summary>One that fails is logged and does not keep the others from their turn.</summary>
    private void Pass(Action<QXObject, float> step, float deltaTime)
    {
        _pass.Clear();
        _pass.AddRange(m_kContainer1.Values);
        foreach (var updated in _pass)
        {
            if (!updated || !updated.Enabled) continue;
            try
            {
                step(updated, deltaTime);
            }
            catch (Exception error)
            {
                Log.Exception(error, updated);
            }
        }
    }
}
