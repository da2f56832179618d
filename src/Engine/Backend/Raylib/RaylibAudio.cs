/*
 * Opens a stereo stream of 32-bit floats whose callback pulls the mix from the VoiceMixer on the
 * device's thread. While it runs, IsHeard keeps AudioSystem from advancing voices by time as well.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Lib = Raylib_cs.Raylib;

namespace Engine.Backend.Raylib;

/// <summary>Sends the mix to the system's sound device; without one the game runs silent.</summary>
public sealed unsafe class RaylibAudio : IDisposable
{
    private const int SampleRate = 44100;
    private const int BufferFrames = 1024;

    /// <summary>
    /// Static because the unmanaged callback has no instance to read it from.
    /// </summary>
    private static VoiceMixer? s_voices;
    private readonly AudioStream _stream;
    private readonly bool _ready;

    public RaylibAudio(VoiceMixer voices)
    {
        // The driver would complain of a missing device where the program's answers are read.
        Lib.SetTraceLogLevel(TraceLogLevel.None);
        SoundLibrary.Silence();
        Lib.InitAudioDevice();
        Lib.SetTraceLogLevel(TraceLogLevel.Warning);
        _ready = Lib.IsAudioDeviceReady();
        // IsHeard is left alone here, so AudioSystem goes on ending voices by time.
        if (!_ready)
        {
            Log.Warning("There is no sound device; the game runs silent.");
            return;
        }
        // Set before the stream plays, as Fill leaves the buffer untouched while this is null.
        s_voices = voices;
        voices.IsHeard = true;
        Lib.SetAudioStreamBufferSizeDefault(BufferFrames);
        _stream = Lib.LoadAudioStream(SampleRate, 32, 2);
        Lib.SetAudioStreamCallback(_stream, &Fill);
        Lib.PlayAudioStream(_stream);
    }

    public void Dispose()
    {
        if (!_ready) return;
        Lib.UnloadAudioStream(_stream);
        Lib.CloseAudioDevice();
        if (s_voices is not null) s_voices.IsHeard = false;
        s_voices = null;
    }

    /// <summary>
    /// Two floats for each frame: 1024 frames make a span of 2048.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint frames) => s_voices?.Mix(new Span<float>(buffer, (int)frames * 2), SampleRate);
}
