/*
 * Measures a span with Stopwatch and describes it as a line of text. End takes the time since the
 * construction or the last Start, and the disposable subclass calls it in Dispose to file the line
 * under PROFILE.
 */
using System.Diagnostics;

namespace Game;

public sealed partial class LogManager
{
    /// <summary>How long something takes.</summary>
    public class ElaspsedProfileInfo(string key, string data)
    {
        /// <summary>
        /// Set at construction, so End works without a call to Start.
        /// </summary>
        private long _start = Stopwatch.GetTimestamp();
        private double _elapsed;

        public string key { get; } = key;

        public string data { get; } = data;

        public void Start() => _start = Stopwatch.GetTimestamp();

        /// <summary>
        /// Zero until End has run.
        /// </summary>
        public double GetElaspsedMS() => _elapsed;

        public string End(string keyword)
        {
            _elapsed = Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
            var text = $"{keyword} {key} : [Elaspsed {_elapsed:0}ms]";
            return data.Length > 0 ? $"{text}, [{data}]" : text;
        }
    }

    /// <summary>Measures from its making to its end.</summary>
    public sealed class LocalElaspsedProfile(string key, string data) : ElaspsedProfileInfo(key, data), IDisposable
    {
        public void Dispose() => Global.LogManager?.AddLog(LOG_TYPE.PROFILE, End("Local"));
    }
}
