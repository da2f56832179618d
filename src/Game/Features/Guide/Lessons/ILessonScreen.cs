using Engine.UI;
using TBL.Tutorial;

namespace Game;

/// <summary>A screen with parts that lessons point at and that have no names of their own, such as the slots of a list.</summary>
public interface ILessonScreen
{
    Rect? FindLessonTarget(Tutorial step);
}
