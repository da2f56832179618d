/*
 * Lets FindCaption test which message is due at a moment of the film.
 */
namespace Game;

public sealed partial class UIVideoPlayer
{
    /// <summary>A text under the film for some seconds.</summary>
    [Authored]
    public sealed partial class CaptionData
    {
        public double _time;
        public double _duration = 5;
        public int _messageIndex = -1;

        /// <summary>
        /// The end is excluded: _time 2 with _duration 5 covers 6.9 but not 7. Index 0 never shows.
        /// </summary>
        internal bool Covers(double time) => _messageIndex > 0 && _time >= 0 && _duration > 0 && _time <= time && time < _time + _duration;
    }
}
