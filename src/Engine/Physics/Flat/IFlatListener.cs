namespace Engine;

/// <summary>For components beside a body or a flat collider: hears once when the two meet.</summary>
public interface IFlatListener
{
    void OnTriggerEnter2D(BoxCollider2D other) { }

    void OnContactEnter2D(BoxCollider2D other) { }
}
