namespace Engine;

/// <summary>How a kind of body moves: parameters, and layers of states that play clips and lead into each other.</summary>
public sealed class AnimationController : EngineObject
{
    private readonly Dictionary<int, int> _parameterPlaces = [];

    public AnimationController(AnimationParameter[] parameters, AnimationLayer[] layers)
    {
        Parameters = parameters;
        Layers = layers;
        for (var i = 0; i < parameters.Length; i++)
            if (!_parameterPlaces.TryAdd(parameters[i].NameHash, i)) throw new ArgumentException($"There are two parameters {parameters[i].Name}.");
        Clips = [.. layers.SelectMany(layer => layer.States).SelectMany(state => state.Clips).Distinct()];
    }

    public IReadOnlyList<AnimationParameter> Parameters { get; }

    public IReadOnlyList<AnimationLayer> Layers { get; }

    /// <summary>Every clip of every state, once.</summary>
    public IReadOnlyList<AnimationClip> Clips { get; }

    /// <summary>The parameter's place in the list, −1 when there is none of this name.</summary>
    internal int PlaceOf(int parameterHash) => _parameterPlaces.GetValueOrDefault(parameterHash, -1);
}
