"""Writes and reads the game's variant of GLB: one node, one mesh, one material, and optionally a second mesh with fewer triangles for large distances.

COLOR_0 holds linear colours with four bytes per vertex, as glTF requires.
"""
import json
import struct

import numpy as np


def write(path, name, points, normals, colors, faces, roughness=.38, small=None):
    """`small`: alternative triangles with the same vertices."""
    corners = np.column_stack([colors, np.ones(len(colors))])
    assert len(points) < 65536
    blocks = [(points.astype('<f4'), 5126, 'VEC3', 34962), (normals.astype('<f4'), 5126, 'VEC3', 34962),
              (np.round(np.clip(corners, 0, 1) * 255).astype('u1'), 5121, 'VEC4', 34962)]
    blocks += [(np.ascontiguousarray(mesh, '<u2').ravel(), 5123, 'SCALAR', 34963) for mesh in (faces, small) if mesh is not None]
    data, views, accessors = b'', [], []
    for i, (array, kind, shape, target) in enumerate(blocks):
        views.append({'buffer': 0, 'byteOffset': len(data), 'byteLength': array.nbytes, 'target': target})
        accessors.append({'bufferView': i, 'componentType': kind, 'count': len(array), 'type': shape})
        data += array.tobytes() + b'\0' * (-array.nbytes % 4)
    accessors[0].update(min=blocks[0][0].min(0).tolist(), max=blocks[0][0].max(0).tolist())
    accessors[2]['normalized'] = True
    tree = {
        'asset': {'version': '2.0', 'generator': 'art/models'}, 'scene': 0, 'scenes': [{'nodes': [0]}],
        'nodes': [{'name': name, 'mesh': 0}],
        'meshes': [{'name': title, 'primitives': [{'attributes': {'POSITION': 0, 'NORMAL': 1, 'COLOR_0': 2}, 'indices': 3 + i, 'material': 0}]}
                   for i, title in enumerate([name, 'small'][:len(blocks) - 3])],
        'materials': [{'name': 'plastic', 'pbrMetallicRoughness': {'metallicFactor': 0, 'roughnessFactor': roughness}}],
        'buffers': [{'byteLength': len(data)}], 'bufferViews': views, 'accessors': accessors}
    text = json.dumps(tree, separators=(',', ':')).encode()
    text += b' ' * (-len(text) % 4)
    with open(path, 'wb') as file:
        file.write(struct.pack('<4sII', b'glTF', 2, 28 + len(text) + len(data)))
        file.write(struct.pack('<I4s', len(text), b'JSON') + text + struct.pack('<I4s', len(data), b'BIN\0') + data)


def read(path):
    """Points, normals, linear colours and triangles."""
    tree, data = parse(path)
    result = []
    for view, accessor in zip(tree['bufferViews'][:4], tree['accessors']):
        kind = {5126: '<f4', 5121: 'u1', 5123: '<u2'}[accessor['componentType']]
        width = {'VEC3': 3, 'VEC4': 4, 'SCALAR': 3}[accessor['type']]
        result.append(np.frombuffer(data, kind, view['byteLength'] // np.dtype(kind).itemsize, view['byteOffset']).reshape(-1, width))
    points, normals, colors, faces = result
    return points.astype(float), normals.astype(float), colors[:, :3] / 255., faces.astype(int)


def roughness(path):
    return parse(path)[0]['materials'][0]['pbrMetallicRoughness']['roughnessFactor']


def parse(path):
    raw = open(path, 'rb').read()
    size = struct.unpack_from('<I', raw, 12)[0]
    return json.loads(raw[20:20 + size]), raw[28 + size:]
