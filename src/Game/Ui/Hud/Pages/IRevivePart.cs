namespace Game;

/// <summary>The part of a page through which somebody who has fallen stands up again.</summary>
public interface IRevivePart
{
    void SetReviveWidgetInfo(Commander owner, int needCash);
}
