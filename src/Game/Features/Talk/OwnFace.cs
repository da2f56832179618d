namespace Game;

/// <summary>The face of the player's own character, which no picture shows beforehand, as it was drawn for the last conversation.</summary>
internal sealed class OwnFace
{
    /// <summary>None until it was drawn once.</summary>
    public Sprite? Picture { get; private set; }

    public void Take(RenderTexture drawn)
    {
        var last = Picture;
        Picture = new Sprite(drawn);
        if (last) EngineObject.Destroy(last.Texture);
    }
}
