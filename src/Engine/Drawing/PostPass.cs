namespace Engine;

/// <summary>Changes the picture of the camera on the same object after it was drawn; several follow in the order of addition.</summary>
public abstract class PostPass : Component
{
    /// <summary>Draws the source into the destination, which is the window when there is none.</summary>
    protected abstract void OnPicture(RenderTexture source, RenderTexture? destination);

    internal void Run(RenderTexture source, RenderTexture? destination)
    {
        try
        {
            OnPicture(source, destination);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
            source.DrawTo(destination);
        }
    }
}
