namespace Engine;

/// <summary>Parameters are named by text hash; what the controller does not know is ignored, and reads as 0.</summary>
public sealed partial class Animator
{
    private readonly List<AnimationParameter> _parameters = [];
    private float[] _values = [];

    /// <summary>In the controller's order; none without a controller.</summary>
    public IReadOnlyList<AnimationParameter> Parameters => _parameters;

    public float GetFloat(int hash) => PlaceOf(hash) is >= 0 and var place ? _values[place] : 0;

    public int GetInt(int hash) => (int)GetFloat(hash);

    /// <summary>For a trigger: whether it still waits for a transition.</summary>
    public bool GetBool(int hash) => GetFloat(hash) != 0;

    /// <summary>Any kind of parameter may be written in any form; the value is converted to its kind.</summary>
    public void SetFloat(int hash, float value)
    {
        if (PlaceOf(hash) is not (>= 0 and var place)) return;
        _values[place] = _parameters[place].Kind switch
        {
            ParameterKind.Float => value,
            ParameterKind.Int => MathF.Truncate(value),
            _ => value != 0 ? 1 : 0,
        };
    }

    public void SetInt(int hash, int value) => SetFloat(hash, value);

    public void SetBool(int hash, bool value) => SetFloat(hash, value ? 1 : 0);

    public void SetTrigger(int hash) => SetFloat(hash, 1);

    public void ResetTrigger(int hash) => SetFloat(hash, 0);

    /// <summary>Every parameter back to the value that the controller gives it.</summary>
    public void ResetParameters()
    {
        for (var i = 0; i < _values.Length; i++) _values[i] = _parameters[i].Initial;
    }

    /// <summary>A transition was taken: its triggers are spent.</summary>
    internal void UseUp(int hash)
    {
        if (PlaceOf(hash) is >= 0 and var place && _parameters[place].Kind == ParameterKind.Trigger) _values[place] = 0;
    }

    private int PlaceOf(int hash) => _controller == null ? -1 : _controller.PlaceOf(hash);

    private void SetUpParameters(AnimationController controller)
    {
        _parameters.Clear();
        _parameters.AddRange(controller.Parameters);
        _values = new float[_parameters.Count];
        ResetParameters();
    }
}
