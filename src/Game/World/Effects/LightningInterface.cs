namespace Game;

/// <summary>A part of an effect that runs from one place to another like lightning.</summary>
public interface LightningInterface
{
    /// <summary>It keeps its own end.</summary>
    bool IsStaticPath();

    void SetPathPoint(int index, Transform? pathPoint);

    void SetStartPathPoint(Transform? pathPoint);

    void SetEndPathPoint(Transform? pathPoint);

    void SetCamera(Camera camera);
}
