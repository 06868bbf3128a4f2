"""Letters of the game's main font as outlines."""
import os
import numpy as np
from fontTools.pens.recordingPen import DecomposingRecordingPen
from fontTools.ttLib import TTFont

font = TTFont(os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content/fonts/fredoka-700.ttf'))


def glyph(character):
    """The outlines of a letter, one unit per em, and its width."""
    glyphs, name = font.getGlyphSet(), font.getBestCmap()[ord(character)]
    pen, em, outlines = DecomposingRecordingPen(glyphs), font['head'].unitsPerEm, []
    glyphs[name].draw(pen)
    for step, points in pen.value:
        points = [np.array(p, float) / em for p in points if p is not None]
        if step == 'moveTo':
            outlines.append([points[0]])
        elif step == 'lineTo':
            outlines[-1].append(points[0])
        elif step == 'qCurveTo':
            start, controls = outlines[-1][-1], points[:-1]
            for i, c in enumerate(controls):
                end = points[-1] if i == len(controls) - 1 else (c + controls[i + 1]) / 2
                outlines[-1] += [(1 - t) ** 2 * start + 2 * t * (1 - t) * c + t * t * end for t in np.linspace(0, 1, 9)[1:]]
                start = end
    return [[tuple(p) for p in o] for o in outlines], glyphs[name].width / em
