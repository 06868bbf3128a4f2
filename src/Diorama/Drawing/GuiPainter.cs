/*
 * Renders ImGui's draw data with OpenGL. The constructor records the vertex layout once; Draw sets
 * the state, brings the font texture up to date and hands over one command list at a time. The
 * lists share both buffers, so each has to be drawn before the next overwrites them.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;
using Diorama.Tools.Gui;
using ImGuiNET;

namespace Diorama.Drawing;

/// <summary>Draws the developers' windows.</summary>
internal sealed unsafe class GuiPainter : IDisposable
{
    private readonly ShaderProgram _program = new("gui.vert", "gui.frag");
    private readonly GpuBuffer _corners = new(Gl.ArrayBuffer);
    private readonly GpuBuffer _triangles = new(Gl.ElementArrayBuffer);
    private readonly VertexFormat _format;
    private uint _sheet;
    private int _edition;

    public GuiPainter()
    {
        var size = sizeof(ImDrawVert);
        _corners.Bind();
        // The offsets follow ImDrawVert: position at 0, texture coordinates at 8, and four bytes
        // of colour at 16, which the GPU scales to 0 … 1.
        _format = new VertexFormat().Of(0, 2, Gl.Float, false, size, 0).Of(1, 2, Gl.Float, false, size, 8).Of(2, 4, Gl.UnsignedByte, true, size, 16);
        // The vertex array remembers this binding, so it has to happen while the format is still
        // bound.
        _triangles.Bind();
        Gl.BindVertexArray(0);
    }

    // The height of the target is in pixels, the scale in pixels per unit.
    public void Draw(GuiLibrary library, int height, float scale)
    {
        var data = GuiLibrary.DrawData;
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        Gl.Enable(Gl.ScissorTest);
        BindSheet(library.Fonts.Edition);
        _program.Use();
        _program.Set("view", data.DisplaySize);
        _program.Set("sheet", 0);
        _format.Bind();
        for (var i = 0; i < data.CmdListsCount; i++)
            Draw(data.CmdListsRange[i], height, scale);
        Gl.Disable(Gl.ScissorTest);
        Gl.BindVertexArray(0);
    }

    public void Dispose()
    {
        _program.Dispose();
        _corners.Dispose();
        _triangles.Dispose();
        _format.Dispose();
        // OpenGL ignores the name 0, so this also works if nothing was ever drawn.
        fixed (uint* id = &_sheet)
            Gl.DeleteTextures(1, id);
    }

    private void Draw(ImDrawListPtr list, int height, float scale)
    {
        _corners.Write(new ReadOnlySpan<ImDrawVert>((void*)list.VtxBuffer.Data, list.VtxBuffer.Size), Gl.StreamDraw);
        _triangles.Write(new ReadOnlySpan<ushort>((void*)list.IdxBuffer.Data, list.IdxBuffer.Size), Gl.StreamDraw);
        for (var i = 0; i < list.CmdBuffer.Size; i++)
        {
            var part = list.CmdBuffer[i];
            var (low, high) = (new Vector2(part.ClipRect.X, part.ClipRect.Y) * scale, new Vector2(part.ClipRect.Z, part.ClipRect.W) * scale);
            if (low.X >= high.X || low.Y >= high.Y)
                continue;
            // OpenGL counts from the bottom, ImGui from the top. With height 600 and scale 2, a
            // clip from (10, 20) to (110, 70) gives x 20, y 460, width 200, height 100.
            Gl.Scissor((int)low.X, height - (int)high.Y, (int)(high.X - low.X), (int)(high.Y - low.Y));
            // IdxOffset counts indices, but OpenGL wants bytes. VtxOffset is added to each index,
            // so 16 bits also suffice for longer lists.
            Gl.DrawElementsBaseVertex(Gl.Triangles, (int)part.ElemCount, Gl.UnsignedShort, (void*)(part.IdxOffset * sizeof(ushort)), (int)part.VtxOffset);
        }
    }

    private void BindSheet(int edition)
    {
        Gl.ActiveTexture(Gl.Texture0);
        if (_sheet == 0)
            _sheet = GpuTexture.MakeSmooth();
        Gl.BindTexture(Gl.Texture2D, _sheet);
        if (_edition == edition)
            return;
        _edition = edition;
        ImGui.GetIO().Fonts.GetTexDataAsAlpha8(out byte* pixels, out var width, out var height);
        // The rows aren't padded. With the default alignment of 4, widths that aren't multiples of
        // 4 would be misread.
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Red8, width, height, 0, Gl.Red, Gl.UnsignedByte, pixels);
    }
}
