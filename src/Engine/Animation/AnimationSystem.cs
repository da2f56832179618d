namespace Engine;

/// <summary>Advances animators and clip players: states, poses, root motion.</summary>
public sealed partial class AnimationSystem
{
    private readonly List<IAnimated> _playing = [];

    /// <summary>Who joins while others are moved on gets its turn in the same frame.</summary>
    internal void Add(IAnimated player) => _playing.Add(player);

    internal void Remove(IAnimated player)
    {
        // Who leaves is mostly among the last to have come.
        var place = _playing.LastIndexOf(player);
        if (place >= 0) _playing[place] = null!;
    }

    internal void Advance()
    {
        _playing.RemoveAll(static player => player.Live() is null);
        for (var i = 0; i < _playing.Count; i++) Advance(_playing[i]);
    }

    private static void Advance(IAnimated? player)
    {
        try
        {
            player.Live()?.Advance(Clock.Delta);
        }
        catch (Exception error)
        {
            Log.Exception(error, player);
        }
    }
}
