/*
 * Draws one upright slice of each job on a side thread. Strips raises its picture number, gathers
 * jobs and calls Begin, which runs Draw on that thread; Await returns once it is done. The first
 * Draw of a picture binds textures and sends the frame, then each job has its instances culled to
 * the slice, its target attached and its own drawing run. Calls to the driver are mostly made
 * while holding the shared turn.
 */
using System.Diagnostics;
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A part of each picture from its lower to its upper edge, drawn by a thread and a context of its own.</summary>
internal sealed class Strip
{
    private readonly GL _gl;
    private readonly DriverTurn _turn;
    private readonly SideThread _thread;
    private readonly Strips _all;
    private readonly Action _draw;
    private readonly int _number;
    private FrameTables _tables = null!;
    private uint _target;
    private int _picture, _width = 1;

    public Strip(Graphics graphics, MeshStore store, Strips all, SideThread thread, int number)
    {
        _gl = graphics.Gl;
        _turn = graphics.Turn;
        _thread = thread;
        _all = all;
        _number = number;
        _draw = Draw;
        // Runs on the side thread because framebuffers and switches belong to the context current
        // there. Awaiting it ensures that Painter is set before the constructor returns.
        thread.Begin(() =>
        {
            Painter = new(graphics, store, context: 1 + number);
            _tables = new(graphics);
            _target = _gl.GenFramebuffer();
            _gl.Enable(EnableCap.ScissorTest);
        });
        thread.Await();
    }

    public BatchPainter Painter { get; private set; } = null!;

    /// <summary>The things that are seen in it.</summary>
    public Share Share { get; } = new();

    /// <summary>What it sees, as if it were the whole picture.</summary>
    public Matrix4x4 View { get; private set; }

    /// <summary>How long it has worked at each column of pixels.</summary>
    public TimeSpan Pace { get; set; }

    public void Begin() => _thread.Begin(_draw);

    public void Await() => _thread.Await();

    private void Draw()
    {
        // Strips counts from 1 and this field starts at 0, so the first Draw prepares too; later
        // starts within one picture skip it.
        if (_picture != _all.Picture) BeginPicture();
        var start = Stopwatch.GetTimestamp();
        foreach (var job in _all.Jobs) Draw(job);
        // Strips compares these sums to hand out leftover tiles, then sets them back to zero.
        Pace += Stopwatch.GetElapsedTime(start) / _width;
        using (_turn.Take()) _gl.Flush();
        // Waits after the turn is given back, so the others can go on meanwhile.
        _gl.Finish();
    }

    private void BeginPicture()
    {
        _picture = _all.Picture;
        Painter.Begin();
        using var _ = _turn.Take();
        _all.BindTextures();
        _tables.Send(_all.Frame);
    }

    private void Draw(in StripJob job)
    {
        var (left, right) = (_all.Edge(_number, job.Size.X), _all.Edge(_number + 1, job.Size.X));
        // A picture 64 pixels wide has one tile, so two of three strips get nothing; going on
        // would divide by zero in Narrow.
        if (left == right) return;
        _width = right - left;
        // In a width of 640, a strip from 256 to 448 spans -0.2 to 0.4. This view serves the
        // culling, while the viewport stays that of the whole picture.
        View = job.View * Narrow(2 * left / job.Size.X - 1, 2 * right / job.Size.X - 1);
        Share.Take(job.Batches, _all.List, new(View));
        using (_turn.Take())
        {
            _tables.Send(Share.Instances);
            Target(job);
            // Also keeps the clearing of depths below inside this strip.
            _gl.Scissor(left, 0, (uint)(right - left), (uint)job.Size.Y);
            Painter.BeginPiece(_all.First);
            if (job.IsFirst) _gl.Clear(ClearBufferMask.DepthBufferBit);
        }
        job.Draw(this);
    }

    private unsafe void Target(in StripJob job)
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        var modes = stackalloc DrawBufferMode[2];
        // Both slots are set each time, so that no texture of an earlier job stays attached.
        for (var i = 0; i < 2; i++)
        {
            var isThere = i < job.Colors.Length;
            modes[i] = isThere ? DrawBufferMode.ColorAttachment0 + i : DrawBufferMode.None;
            Attach(FramebufferAttachment.ColorAttachment0 + i, isThere ? job.Colors[i].Id : 0);
        }
        _gl.DrawBuffers(2, modes);
        Attach(FramebufferAttachment.DepthAttachment, job.Depths);
        _gl.Viewport(0, 0, (uint)job.Size.X, (uint)job.Size.Y);
        _gl.FrontFace(job.IsUpsideDown ? FrontFaceDirection.Ccw : FrontFaceDirection.CW); // the axes are left-handed
        Painter.Switches.Begin(Manner.Solid);
    }

    private void Attach(FramebufferAttachment use, uint texture) =>
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, use, TextureTarget.Texture2D, texture, 0);

    /// <summary>Makes a part of the picture the whole one.</summary>
    private static Matrix4x4 Narrow(float left, float right)
    {
        // For -0.2 to 0.4 the scale is 3.33 and the shift -0.33, which takes the edges to -1 and
        // 1.
        var narrow = Matrix4x4.CreateScale(2 / (right - left), 1, 1);
        narrow.M41 = -(left + right) / (right - left);
        return narrow;
    }
}
